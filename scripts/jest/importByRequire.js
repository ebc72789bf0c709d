/**
 * Replaces `import()`, which Jest cannot run, so that tests can open screens that load on demand. Like
 * Expo's `import()` on phones, loads the module at once, and also returns it as `_result`.
 */
module.exports = ({ template }) => ({
  visitor: {
    CallExpression(path) {
      if (path.node.callee.type !== 'Import') return;
      const [source] = path.node.arguments;
      path.replaceWith(
        template.expression
          .ast`((module) => Object.assign(Promise.resolve(module), { _result: module }))(require(${source}))`,
      );
    },
  },
});
