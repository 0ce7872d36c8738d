/** What is lifted is coral, what carries the body amber, what stands still steel. */
export const palette = {
  ink: '#172016',
  paper: '#fff2d9',
  shadow: '#e3d0a8',
  skin: '#f6c9a0',
  farSkin: '#dba77c',
  hair: '#4a3226',
  shirt: '#25c9b5',
  shorts: '#3c4f66',
  shoe: '#ffffff',
  weight: '#ef8065',
  weightRim: '#c95b43',
  pad: '#f4bd42',
  steel: '#b4c0c6',
  darkSteel: '#74848d',
  band: '#b798e8',
  wood: '#d9b27c',
} as const
