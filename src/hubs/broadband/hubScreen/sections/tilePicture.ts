/** The size of the editors' icons on this tab, which is that of the bill's. */
export const tilePicture = { width: '100%', height: 40 } as const;
