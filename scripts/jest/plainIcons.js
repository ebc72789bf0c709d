// Model classes refer to icons, but their tests run where nothing can be rendered.
exports.createIcon = (drawing) => () => drawing;
