export interface LogoChoice {
  /** "lockup" has a cream word for dark ground; "lockup-light" has an ink word for light ground. */
  variant?: 'lockup' | 'lockup-light' | 'mark'
  /** For the mark: alone, or on a tile of paper. */
  treatment?: 'plain' | 'backed'
  /** For the backed mark: the smaller sizes are drawn bolder and simpler. */
  opticalSize?: 'default' | 'small' | 'micro'
}

export function logoImagePath({ variant = 'lockup', treatment, opticalSize = 'default' }: LogoChoice): string {
  if (variant === 'lockup' || variant === 'lockup-light') return `/brand/tovrik-${variant}.webp`
  if (treatment !== 'backed') return '/brand/tovrik-mark.svg'
  return opticalSize === 'default' ? '/brand/tovrik-mark-backed.svg' : `/brand/tovrik-mark-backed-${opticalSize}.svg`
}
