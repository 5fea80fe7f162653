/** Jest can't run `import()`: there it is a `require` that answers later. */
const requireForImport = ({ template }) => ({
  visitor: {
    CallExpression(path) {
      if (!path.get('callee').isImport()) return;
      path.replaceWith(template.expression.ast`Promise.resolve().then(() => require(${path.node.arguments[0]}))`);
    },
  },
});

module.exports = (api) => ({
  presets: [['babel-preset-expo', { unstable_transformProfile: 'hermes-stable' }]],
  plugins: api.env('test') ? [requireForImport] : [],
});
