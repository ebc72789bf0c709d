type Texts = { positive?: string; negative?: string };

export const convertBooleanToString =
  ({ positive = 'true', negative = 'false' }: Texts = {}) =>
  (value: unknown) =>
    value ? positive : negative;

export const yesNo = convertBooleanToString({ positive: 'Yes', negative: 'No' });
