/*
 * React 19.2 never updates the effect events of a component that is wrapped in `memo`: they keep
 * seeing the props of the first render. This check finds such components, even if the effect event
 * is inside a hook that they call. Remove it once React has fixed this.
 */
import { readdirSync, readFileSync } from 'node:fs';
import ts from 'typescript';

/** The hooks that each function calls, by the function's name. */
const hooksOf = new Map<string, Set<string>>();
const memoised: { place: string; hooks: Set<string> }[] = [];

function listHooks(node: ts.Node, hooks = new Set<string>()) {
  if (ts.isCallExpression(node) && ts.isIdentifier(node.expression)) {
    if (/^use[A-Z]/.test(node.expression.text)) hooks.add(node.expression.text);
  }
  ts.forEachChild(node, (child) => void listHooks(child, hooks));
  return hooks;
}

function visit(node: ts.Node) {
  const isNamed = ts.isFunctionDeclaration(node) || ts.isVariableDeclaration(node);
  if (isNamed && node.name && ts.isIdentifier(node.name)) {
    const { text } = node.name;
    hooksOf.set(text, listHooks(node, hooksOf.get(text)));
  }
  // With a second argument, which compares the props, React updates the effect events.
  if (ts.isCallExpression(node) && node.expression.getText() === 'memo' && !node.arguments[1]) {
    const file = node.getSourceFile();
    const { line } = file.getLineAndCharacterOfPosition(node.getStart());
    const [component] = node.arguments;
    if (component) {
      const hooks = ts.isIdentifier(component) ? new Set([component.text]) : listHooks(component);
      memoised.push({ place: `${file.fileName}:${line + 1}`, hooks });
    }
  }
  ts.forEachChild(node, visit);
}

for (const name of readdirSync('src', { recursive: true, encoding: 'utf8' })) {
  if (!/\.tsx?$/.test(name) || /\.(test|generated)\.tsx?$/.test(name)) continue;
  const file = `src/${name}`;
  visit(ts.createSourceFile(file, readFileSync(file, 'utf8'), ts.ScriptTarget.Latest, true));
}

const hasEffectEvent = (name: string, seen: readonly string[] = []): boolean =>
  name === 'useEffectEvent' ||
  (!seen.includes(name) &&
    [...(hooksOf.get(name) ?? [])].some((hook) => hasEffectEvent(hook, [...seen, name])));

for (const { place, hooks } of memoised) {
  const found = [...hooks].find((hook) => hasEffectEvent(hook));
  if (!found) continue;
  console.error(
    `${place}: this component is wrapped in memo, so React never updates the effect events of ${found}. Move the hook into a component inside, as OrvoWebView does.`,
  );
  process.exitCode = 1;
}
