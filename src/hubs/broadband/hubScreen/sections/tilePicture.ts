/** The size of the CMS icons on this tab. It matches the icon on the bill tile. */
export const tilePicture = { width: '100%', height: 40 } as const;
