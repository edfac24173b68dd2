import type { LottieViewProps } from 'lottie-react-native';

type Animation = Exclude<LottieViewProps['source'], string | number | { uri: string }>;

const secondsPerTurn = 0.9;
const framesPerSecond = 60;
const frames = secondsPerTurn * framesPerSecond;

const fixed = (k: number | number[]) => ({ a: 0, k });

/**
 * The loading animation: an arc that runs round a faint ring of 20 points. A larger `canvas` leaves room around the
 * ring. `colour` is one of the theme's colours, "#rrggbbaa".
 */
export function spinner(colour: string, canvas = 24): Animation {
  const [red = 0, green = 0, blue = 0, alpha = 1] = (colour.match(/[0-9a-f]{2}/gi) ?? []).map(
    part => Number.parseInt(part, 16) / 255,
  );

  const ring = (part: { percent: number; opacity: number }) => ({
    ty: 'gr',
    it: [
      { ty: 'el', p: fixed([0, 0]), s: fixed([18, 18]) },
      { ty: 'tm', s: fixed(0), e: fixed(part.percent), o: fixed(0), m: 1 },
      {
        ty: 'st',
        c: fixed([red, green, blue, 1]),
        o: fixed(part.opacity * alpha),
        w: fixed(2),
        lc: 2,
        lj: 2,
      },
      { ty: 'tr', p: fixed([0, 0]), a: fixed([0, 0]), s: fixed([100, 100]), r: fixed(0), o: fixed(100) },
    ],
  });
  const even = { x: [0.5], y: [0.5] };
  const turning = {
    a: 1,
    k: [
      { t: 0, s: [0], i: even, o: even },
      { t: frames, s: [360] },
    ],
  };

  return {
    v: '5.7.0',
    fr: framesPerSecond,
    ip: 0,
    op: frames,
    w: canvas,
    h: canvas,
    ddd: 0,
    assets: [],
    layers: [
      {
        ty: 4,
        ind: 1,
        ip: 0,
        op: frames,
        st: 0,
        sr: 1,
        ks: {
          p: fixed([canvas / 2, canvas / 2, 0]),
          a: fixed([0, 0, 0]),
          s: fixed([100, 100, 100]),
          r: turning,
          o: fixed(100),
        },
        shapes: [ring({ percent: 30, opacity: 100 }), ring({ percent: 100, opacity: 15 })],
      },
    ],
  };
}
