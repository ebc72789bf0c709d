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
  // Every icon accepts children, such as a gradient to fill it.
  template({ componentName, exports, imports, jsx }, { tpl }) {
    jsx.children.unshift(children);
    return tpl`${imports};
const ${componentName} = (${props}) => ${jsx};
${exports};`;
  },
};
