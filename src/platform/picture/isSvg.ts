export const isSvg = (address?: string | number) => /\.svg([?#]|$)/i.test(`${address}`);
