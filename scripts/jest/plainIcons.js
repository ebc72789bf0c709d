// Model classes refer to icons, but their tests run in an environment that cannot render anything.
exports.createIcon = (drawing) => () => drawing;
