import { themed } from 'design/theme';

export const createContainerStyles = themed(({ colors }) => ({
  container: { flex: 1, marginBottom: 0, backgroundColor: colors.mainBackground },
}));
