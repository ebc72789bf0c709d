const ink =
  '<linearGradient id="ink" gradientUnits="userSpaceOnUse" x2="24"><stop stop-color="#0644a1"/><stop offset="1" stop-color="#862e81"/></linearGradient>';

/** Draws lines on a grid of 24 by 24. */
const icon = (alt: string, lines: string): [string, string] => [
  alt,
  `${ink}<path d="${lines}" transform="scale(10) translate(-12 -12)" fill="none" stroke="url(#ink)" stroke-width="1.3" stroke-linecap="round" stroke-linejoin="round"/>`,
];

const ring = (x: number, y: number, radius: number) =>
  `M${x - radius} ${y}a${radius} ${radius} 0 1 0 ${2 * radius} 0a${radius} ${radius} 0 1 0 ${-2 * radius} 0`;

const box = (x: number, y: number, width: number, height: number) =>
  `M${x + 2} ${y}h${width - 4}q2 0 2 2v${height - 4}q0 2-2 2h${4 - width}q-2 0-2-2v${4 - height}q0-2 2-2`;

export const spots = {
  billIcon: icon('A bill', 'M5 22V4q0-2 2-2h10q2 0 2 2v18l-3.5-2-3.5 2-3.5-2zM9 7h6M9 11h6M9 15h3'),
  talkIcon: icon(
    'A telephone receiver',
    'M4.5 3h3L9.5 8l-2.2 1.8q2.2 4.7 6.9 6.9L16 14.5l5 2v3q0 1.5-1.5 1.5C10.5 21 3 13.5 3 4.5Q3 3 4.5 3',
  ),
  chatIcon: icon(
    'A speech bubble',
    'M5 3h14q3 0 3 3v8q0 3-3 3h-8l-5 4v-4H5q-3 0-3-3V6q0-3 3-3M7 8h10M7 12h6',
  ),
  photoIcon: icon('A photograph', `${box(3, 4, 18, 16)}${ring(9, 9.5, 1.5)}M3 17l5-4 4 3 4-5 5 5`),
  takePhotoIcon: icon('A camera', `${box(2, 7, 20, 13)}M8 7l1.5-3h5L16 7${ring(12, 13.5, 3.5)}`),
  fileIcon: icon('A document', 'M14 2H7Q5 2 5 4v16q0 2 2 2h10q2 0 2-2V7zv5h5M9 13h6M9 17h4'),
  attachIcon: icon('A paper clip', 'M18 7v9a6 6 0 0 1-12 0V6a4 4 0 0 1 8 0v10a2 2 0 0 1-4 0V7'),
  closeIcon: icon('A cross', 'M6 6l12 12M18 6L6 18'),
  tvIcon: icon('A television', `${box(2, 4, 20, 13)}M8 21h8M12 17v4`),
  wifiIcon: icon(
    'WiFi',
    `M2 9a14.5 14.5 0 0 1 20 0M5 12.5a10 10 0 0 1 14 0M8.2 16a5.5 5.5 0 0 1 7.6 0${ring(12, 19.5, 0.6)}`,
  ),
  phoneIcon: icon('A mobile phone', `${box(6, 2, 12, 20)}M10.5 18.5h3`),
  devicesIcon: icon(
    'A television and a phone',
    `M12 16H4q-2 0-2-2V6q0-2 2-2h14q2 0 2 2v1M6 20h6M9 16v4${box(15, 10, 7, 11)}`,
  ),
  hubIcon: icon('A hub', `${box(6, 2, 12, 18)}${ring(12, 8, 2.2)}M10 14v3M14 14v3M8 22h8`),
  guardIcon: icon('A shield', 'M12 2l8 3v6.5Q20 19 12 22Q4 19 4 11.5V5zM8.5 12l2.5 2.5 4.5-5'),
  padlockIcon: icon('A padlock', `${box(4, 10, 16, 12)}M8 10V6.5a4 4 0 0 1 8 0V10M12 14.5v3`),
  pauseIcon: icon('A pause sign', `${ring(12, 12, 10)}M9.7 8.5v7M14.3 8.5v7`),
  laptopIcon: icon('A laptop', `${box(4, 5, 16, 11)}M2 19.5h20`),
  gamepadIcon: icon(
    'A games controller',
    'M7 6h10q3.6 0 4.2 4l.8 6q0 2.5-2.5 2.5-1.5 0-3.5-3h-8q-2 3-3.5 3Q2 18.5 2 16l.8-6Q3.4 6 7 6M6 11h4M8 9v4M15 12v.1M17.5 10v.1',
  ),
  speakerIcon: icon('A speaker', `${box(6, 2, 12, 20)}${ring(12, 14.5, 3.3)}M12 6.5v.1`),
  tvBoxIcon: icon('A television box', `${box(2, 11, 20, 8)}M6 15h.1M14 15h4M9 7.5q3-2.5 6 0`),
  settingsIcon: icon(
    'Three sliders',
    `M3 5h10m4 0h4M3 12h4m4 0h10M3 19h11m4 0h3${ring(15, 5, 2)}${ring(9, 12, 2)}${ring(16, 19, 2)}`,
  ),
  // Leaves the top right corner free for the dot with which Home shows the service status.
  pulseIcon: icon('A pulse', 'M2 15h4L9 4l4 17 2.5-6H22'),
  messageIcon: icon('An envelope', `${box(2, 5, 20, 14)}M3 7l9 6 9-6`),
  calendarIcon: icon('A calendar', `${box(3, 4, 18, 17)}M3 9.5h18M8 2v4M16 2v4M9 15l2 2 4-4`),
  cardIcon: icon('A bank card', `${box(2, 5, 20, 14)}M2 10h20M6 15h4`),
  parcelIcon: icon('A parcel', 'M12 2l9 5v10l-9 5-9-5V7zM3 7l9 5 9-5M12 12v10M7.5 4.5l9 5'),
  helpIcon: icon(
    'A question mark',
    `${ring(12, 12, 10)}M9.2 9.3a2.9 2.9 0 1 1 4.2 2.6q-1.4.7-1.4 2${ring(12, 17, 0.2)}`,
  ),
};
