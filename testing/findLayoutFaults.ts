import { StyleSheet } from 'react-native';
import type { ReactTestRenderer, ReactTestRendererJSON as View } from 'react-test-renderer';
import {
  Align,
  type Config,
  Display,
  Edge,
  Errata,
  FlexDirection,
  Gutter,
  Justify,
  loadYoga,
  type Node,
  Overflow,
  PositionType,
  Wrap,
  type Yoga,
} from 'yoga-layout/load';

export const WINDOW = { width: 390, height: 844 };

const keywords: Record<string, Record<string, unknown>> = {
  alignContent: Align,
  alignItems: Align,
  alignSelf: Align,
  display: Display,
  flexDirection: FlexDirection,
  flexWrap: Wrap,
  justifyContent: Justify,
  overflow: Overflow,
  positionType: PositionType,
};

/** Yoga sets these styles with two arguments: `marginTop: 8` is `setMargin(Edge.Top, 8)`. */
const sides: Record<string, [name: string, side: unknown]> = {
  gap: ['gap', Gutter.All],
  rowGap: ['gap', Gutter.Row],
  columnGap: ['gap', Gutter.Column],
  inset: ['position', Edge.All],
};
for (const [name, edge] of Object.entries(Edge)) {
  const side = name === 'All' ? '' : name;
  sides[`margin${side}`] = ['margin', edge];
  sides[`padding${side}`] = ['padding', edge];
  sides[`border${side}Width`] = ['border', edge];
  sides[name.toLowerCase()] = ['position', edge];
}

/** Returns "FlexStart" for "flex-start", and "Width" for "width". */
const toPascalCase = (name: string) =>
  name.replace(/(^|-)./g, (start) => start.slice(-1).toUpperCase());

function setStyle(node: Node, { position: positionType, ...style }: Record<string, unknown>) {
  const setters = node as unknown as Record<string, ((...values: unknown[]) => void) | undefined>;
  for (const [name, value] of Object.entries({ ...style, positionType })) {
    const setting = keywords[name] ? keywords[name][toPascalCase(`${value}`)] : value;
    // For other styles, `auto` is the default, and Yoga may reject it.
    const isAuto = setting === 'auto' && /^(flexBasis|margin)/.test(name);
    if (typeof setting !== 'number' && !isAuto && !/%$/.test(`${setting}`)) continue;
    const [setter, ...side] = sides[name] ?? [name];
    setters[`set${toPascalCase(setter)}`]?.(...side, setting);
  }
}

const isScrollView = ({ type }: View) => type === 'RCTScrollView';

/** Returns the views inside a view. What is inside a text is part of the text. */
const listViews = ({ type, children }: View) =>
  (children ?? []).filter((child) => typeof child !== 'string' && type !== 'Text') as View[];

const readText = ({ children }: View): string =>
  (children ?? []).map((child) => (typeof child === 'string' ? child : readText(child))).join('');

/** Measures a text whose letters are half as wide as they are high. */
const measureText =
  (text: View, { fontSize = 14, lineHeight = 20 }) =>
  (space: number) => {
    const length = (readText(text).length * fontSize) / 2;
    const width = Number.isNaN(space) ? length : Math.min(space, length);
    const lines = Math.ceil(length / Math.max(width, fontSize));
    return { width, height: lineHeight * Math.min(lines, text.props.numberOfLines || lines) };
  };

/** True if a child ends below the view. */
const isOverfull = (node: Node) =>
  Array.from({ length: node.getChildCount() }, (_, i) => node.getChild(i)).some(
    (child) => child.getComputedTop() + child.getComputedHeight() > node.getComputedHeight() + 1,
  );

const describeSize = (node: Node) =>
  `${Math.round(node.getComputedWidth())} x ${Math.round(node.getComputedHeight())}`;

let yoga: Yoga;
// On a busy machine, Jest's five seconds are not enough.
beforeAll(async () => {
  yoga = await loadYoga();
}, 60_000);

function build(view: View, config: Config, contentStyle = {}): Node {
  const { type, props } = view;
  const direction = { flexDirection: props.horizontal ? 'row' : 'column' };
  const style = {
    ...(isScrollView(view) && { flexGrow: 1, flexShrink: 1, overflow: 'scroll', ...direction }),
    ...(type === 'Modal' && { position: 'absolute', ...WINDOW }),
    ...StyleSheet.flatten(props.style),
    ...contentStyle,
  };
  const node = yoga.Node.create(config);
  setStyle(node, style);
  if (type === 'Text') node.setMeasureFunc(measureText(view, style));

  const content = { ...direction, ...StyleSheet.flatten(props.contentContainerStyle) };
  for (const [i, child] of listViews(view).entries()) {
    const isContent = isScrollView(view) && child.type === 'View';
    node.insertChild(build(child, config, isContent ? content : {}), i);
  }
  return node;
}

function layOut(window: View, errata: Errata) {
  const config = yoga.Config.create();
  config.setErrata(errata);
  // Do not round, because a view's rounded size also depends on its position.
  config.setPointScaleFactor(0);
  const node = build(window, config);
  node.calculateLayout(undefined, undefined);
  return node;
}

/**
 * Returns only the innermost faults, because they also change the size of the views around them. An
 * empty string stands for a difference that is not a fault.
 */
function compare(view: View, phone: Node, browser: Node, outer: string[] = []): string[] {
  const { testID, style } = view.props;
  const { flex, flexGrow } = StyleSheet.flatten(style) ?? {};
  const growth = flex ? `{ flex: ${flex} }` : flexGrow && `{ flexGrow: ${flexGrow} }`;
  const path = [...(isScrollView(view) ? [] : outer), testID, growth].filter(Boolean);
  const inner = listViews(view).flatMap((child, i) =>
    compare(child, phone.getChild(i), browser.getChild(i), path),
  );
  if (inner.length) return inner;

  const [size = '', expected = ''] = [phone, browser].map(describeSize);
  const name = [...path, `"${readText(view).slice(0, 40)}"`].join(' > ');
  const place = `${name}: ${size} on phones`;
  // The engine gives some growing texts no width, with or without its old faults. Browsers do not.
  const hasNoWidth = view.type === 'Text' && readText(view).trim() && /^0 x [^0]/.test(expected);
  if (hasNoWidth) return [`${place}, unlike in browsers`];
  if (size === expected) return [];
  // Without its old faults, the engine leaves too little height for some texts that wrap. Browsers do
  // not.
  return [isOverfull(browser) ? '' : `${place}, ${expected} in browsers`];
}

/**
 * Lays out the screen with the phones' layout engine. Returns the views whose size is different in a
 * browser. The first `flex` or `flexGrow` in the path of a view is the usual cause.
 *
 * For compatibility, React Native keeps old faults of the engine on phones. Without them, the
 * engine works much like a browser.
 */
export function findLayoutFaults({ toJSON }: Pick<ReactTestRenderer, 'toJSON'>) {
  const children = [toJSON() ?? []].flat();
  const window: View = { type: 'View', props: { style: WINDOW }, children };
  const [phone, browser] = [layOut(window, Errata.All), layOut(window, Errata.None)];
  const faults = compare(window, phone, browser).filter(Boolean);
  phone.freeRecursive();
  browser.freeRecursive();
  return faults;
}
