const props = { type: 'Identifier', name: 'props' };
const children = {
  type: 'JSXExpressionContainer',
  expression: {
    type: 'MemberExpression',
    object: props,
    property: { type: 'Identifier', name: 'children' },
  },
};

module.exports = {
  // Every drawing takes children, such as the gradient that paints it.
  template({ componentName, exports, imports, jsx }, { tpl }) {
    jsx.children.unshift(children);
    return tpl`${imports};
const ${componentName} = (${props}) => ${jsx};
${exports};`;
  },
};
