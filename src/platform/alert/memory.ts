import type { AlertButton, ShowAlert } from './port';

type Shown = { title: string; message?: string; buttons?: readonly AlertButton[] };

export const shownAlerts: Shown[] = [];

export const showAlert: ShowAlert = (title, message, buttons) => {
  shownAlerts.push({ title, message, buttons });
};
