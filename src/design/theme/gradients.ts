import { designTokens } from './designTokens';

const { channels, loyalty, products } = designTokens.gradients;
const { cinema, ...otherChannels } = channels;

/** Colours from first to last. The component that draws the gradient decides their positions. */
export type GradientColors = readonly [string, string, ...string[]];

const uiGradients = {
  orvo: ['#FF8C00', '#F80032', '#FF00A0', '#8C28FF', '#0023FF', '#19A0FF'],
  'orvo.accessible': ['#FF7800', '#F80032', '#FF00A0', '#8C28FF', '#0023FF', '#1798FF'],
  primary: ['#000FF5', '#000FBE'],
  environmental: ['#1AAB31', '#17992C'],
  'products.broadband': ['#6E00FF', '#FF00A5'],
  'products.business': products.business.regular,
  'products.business.accessible': ['#000FF5', '#47C5FF'],
  'products.lumira': ['#091153', '#0C1B87'],
  'products.mobile': ['#FF00A5', '#FF0A50', '#FF6400'],
  'products.mobile.accessible': ['#FF00A5', '#FF0A50', '#F56400'],
  'products.protect': ['#FF2800', '#FF371E', '#FF9600'],
  'products.protect.accessible': ['#FF2800', '#F56400'],
  'products.tv': ['#000FF5', '#00D2FF'],
  'products.tv.accessible': ['#000FF5', '#0096FF'],
  'loyalty.one': loyalty.one,
  'loyalty.two': loyalty.two,
  'loyalty.three': loyalty.three,
  'loyalty.four': loyalty.four,
  'channels.cinema': cinema.regular,
  'channels.cinema.accessible': cinema.dark,
} as const satisfies Record<string, GradientColors>;

/** Runs a gradient from the left edge of its box to the right edge. */
export const leftToRight = { start: { x: 0, y: 0 }, end: { x: 1, y: 0 } };

/** Gradients by the names that content uses. Content may also contain unknown names. */
export const orvoUIGradients: Readonly<Record<string, GradientColors>> = {
  ...uiGradients,
  ...Object.fromEntries(
    Object.entries(otherChannels).map(([channel, colors]) => [`channels.${channel}`, colors]),
  ),
};

/** Gradients by the names that components use. */
export const gradients = {
  orvoPrimaryGradient: ['#FF9E00', '#FF0000', '#B5007D', '#21429C', '#0071FF'],
  vendraGradient: ['#FC4378', '#D56FE6', '#8A75FF'],
  orvoErrorGradient: ['#C40000', '#C40000'],
  tvPrimaryGradient: uiGradients['products.tv'],
  tvPrimaryGradientAccessible: uiGradients['products.tv.accessible'],
  bbPrimaryGradient: uiGradients['products.broadband'],
  vipSilverGradient: uiGradients['loyalty.one'],
  vipGoldGradient: uiGradients['loyalty.two'],
  vipPlatinumGradient: uiGradients['loyalty.three'],
  vipDiamondGradient: uiGradients['loyalty.four'],
  mobilePrimaryGradient: uiGradients['products.mobile'],
  productPrimaryGradient: ['#0644A1', '#862E81'],
  greyGradientStripe: ['#C4C4C400', '#F9F9F9', '#C4C4C400'],
  greyGradient: ['#C4C4C4ff', '#00000000'],
  shimmerGradient: ['#FFFFFF00', '#E5E5E5', '#FFFFFF00'],
  primaryButton: ['rgba(0, 15, 245, 0.8)', 'rgba(0, 15, 245, 1)'],
  primaryDisabledButton: ['rgba(74, 74, 74, 0.8)', 'rgba(74, 74, 74, 1)'],
  mobilePrimary: ['#FF6400', '#FF00A5'],
  mobilePrimaryInverted: ['#FF00A5', '#FF6400'],
  broadbandPrimary: uiGradients['products.broadband'],
  orvoSpinnerGradient: ['#C4C4C4', '#FF9E00', '#FF0000', '#B5007D', '#21429C', '#0071FF'],
  orvoSpinnerNonGradientPrimary: ['#FFF', '#FFF', '#FFF', '#FFFFFF00'],
  orvoSpinnerNonGradientSecondary: ['#000FF5', '#000FF5', '#000FF5', '#000FF500'],
  none: ['#fafafa', '#fafafa'],
  broadbandDowntime: ['#1F232E', '#3D4D79'],
  orvoProtect: ['#E6222D', '#FF5C00', '#EA4F31', '#F08125', '#F3901A'],
  broadbandPaused: ['rgba(155, 155, 155, 0.6)', 'rgba(204, 204, 204, 0)'],
  lumiraPrimaryGradient: uiGradients['products.lumira'],
  heroWhiteGradient: ['#ffffff00', '#FFF'],
  cinemaDarkGradient: ['#110101', '#490104'],
} as const satisfies Record<string, GradientColors>;

export type GradientName = keyof typeof gradients;

export const isOrvoGradient = (name: string | undefined): name is GradientName =>
  name !== undefined && Object.hasOwn(gradients, name);
