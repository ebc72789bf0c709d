/** Stands between two texts of one button. Phones know where a text ends. */
export const LineEnd = () => null;
