export const labelOnPhones = (_label?: string) => undefined;

const unseen = {
  position: 'absolute',
  width: 1,
  height: 1,
  overflow: 'hidden',
  opacity: 0,
} as const;

export const VisuallyHidden = ({ children }: { children?: string }) => (
  <div style={unseen}>{children}</div>
);
