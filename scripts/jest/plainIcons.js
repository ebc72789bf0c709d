// Models know their icons, and are tested where nothing can be drawn.
exports.createIcon = (drawing) => () => drawing;
