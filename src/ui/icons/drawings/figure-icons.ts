import { defineIconKind, iconCircle, iconPath, outlinedStroke } from '../icon-parts'

const head = (cx: number, cy: number) => iconCircle(cx, cy, 2.2, 'paper')
const torso = (d: string) => iconPath(d, 'accent')

/** The arrow that tells which way a movement goes, or the equipment that is moved. */
const detail = (d: string) => iconPath(d, 'secondary', 'ink', 1.15)

export const figureIcons = {
  walking: defineIconKind('teal', [
    ...outlinedStroke('m11.4 13.6-1.4 4-3.4 3.6M12 13.6l3 3.4.8 4.4M11.4 8.8l-3.6 1.6-1.2 3'),
    torso('M10.4 7.6c1.3-1.1 3.8-.7 4.3 1l-.8 5.6c-1.2 1.3-4.2 1-4.6-.7Z'),
    ...outlinedStroke('m13.6 9.8 2 2.4 3 .6'),
    head(13.2, 3.9),
  ]),
  movement: defineIconKind('coral', [
    ...outlinedStroke('m10.6 13.8-2 4-4.8.6M11.4 13.6l4 2.6-1.2 5M12.4 8.2 8.4 7.4 5.8 10'),
    torso('M11.8 7c1.6-.8 3.8.2 3.8 2l-2.4 5.4c-1.5 1-4.3 0-4.2-1.8Z'),
    ...outlinedStroke('m14.4 9.4 2.8 2.4 3.4-1.8'),
    head(15.8, 4),
  ]),
  'pattern-squat': defineIconKind('teal', [
    ...outlinedStroke('m7 13.8 5.1 2.8-1.5 4.7h3.1'),
    torso('M6.6 7c1.5-.9 4-.1 4.4 1.7l-1.6 5.7c-1.3 1.5-4.8.9-4.8-1.3Z'),
    ...outlinedStroke('m9.7 9.8 2.5 2.1h2.1'),
    head(9.1, 4.5),
    detail('M20 3.5 17.5 7h1.4v9h-1.4l2.5 3.5 2.5-3.5h-1.4V7h1.4Z'),
  ]),
  'pattern-hinge': defineIconKind('teal', [
    ...outlinedStroke('m4 12.4 1.8 4.4-1.2 4.6h2'),
    torso('M2.6 9 10 5.2c2-.2 3.2 2.2 2 4l-6.4 4.5C3.2 14.4 1 11.2 2.6 9Z'),
    ...outlinedStroke('m10.8 9 1.2 7.4'),
    head(14, 4.4),
    iconCircle(12.6, 18.8, 3.1, 'secondary'),
    iconCircle(12.6, 18.8, 0.8, 'ink', 'none'),
    detail('m18.4 7 4.6 2.2-1.4 1c1.6 3.3 1.2 6.8-1.2 9.8l-2-1.5c1.7-2.2 2-4.6 1.1-6.9l-1.5 1Z'),
  ]),
  'pattern-horizontal-push': defineIconKind('teal', [
    ...outlinedStroke('M6.8 14.5 3.4 21.3M8 14.5l3 2.7-.5 4.1'),
    torso('M6 7.8c1.6-1.1 4.2-.3 4.4 1.5l-.7 5.4c-1 1.5-4.6 1.3-5-.6Z'),
    ...outlinedStroke('M9.4 9.6h8.2l.6-2.4'),
    head(8.6, 4.2),
    detail('M14.4 14.8h4.4v-2l4 3.2-4 3.2v-2h-4.4Z'),
  ]),
  'pattern-horizontal-pull': defineIconKind('teal', [
    ...outlinedStroke('m7.4 19.4 6-1.6 5.6 2.6 1.6-2.4'),
    torso('M2.8 11c.6-1.8 3.4-2.4 4.8-1.2l2 9c-.6 2-4.2 2.6-5.2.8Z'),
    ...outlinedStroke('m6.6 11.8 3.2 2.2 5.4-.8'),
    head(4.8, 6.4),
    detail('M21.6 5.4h-6v-2l-4.2 3.2 4.2 3.2v-2h6Z'),
  ]),
  'pattern-vertical-push': defineIconKind('teal', [
    ...outlinedStroke('m8.2 16.4-1.4 5.2M10.8 16.4l1.4 5.2M7.4 11.6 4.8 8.8V4M11.6 11.6l2.6-2.8V4'),
    torso('M6.4 10.6h6.2l-.7 6.4H7.1Z'),
    head(9.5, 7.8),
    detail('M3.4 2.4h12.2v2H3.4ZM1.2 1h2.4v4.8H1.2ZM15.4 1h2.4v4.8h-2.4Z'),
    detail('m20.2 8-2.9 4h1.7v8h2.4v-8h1.7Z'),
  ]),
  'pattern-vertical-pull': defineIconKind('teal', [
    detail('M1.2 1.6h16.6V4H1.2Z'),
    ...outlinedStroke('m8.2 16.6-.4 5M10.8 16.6l.4 5M7.4 11.4 4.4 8 4.6 3M11.6 11.4l3-3.4-.2-5'),
    torso('M6.4 10.4h6.2l-.7 6.6H7.1Z'),
    head(9.5, 7.6),
    detail('m20.2 20-2.9-4H19V8h2.4v8h1.7Z'),
  ]),
}
