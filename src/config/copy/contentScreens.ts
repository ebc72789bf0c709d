export const dynamicWebView = { fallbackTitle: 'Orvo' } as const;

export const dynamicAction = {
  deeplinkAction: { accessibilityHint: '' },
  webviewAction: { accessibilityHint: '' },
  callbackAction: { accessibilityHint: '' },
  externalBrowserAction: { accessibilityHint: '' },
  textAction: { accessibilityHint: '' },
} as const;
