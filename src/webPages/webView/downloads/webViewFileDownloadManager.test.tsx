import { endSignIn } from 'core/session/currentSignIn';
import { shownAlerts } from 'platform/alert/memory';
import { downloads, savedDownloads } from 'platform/downloads/memory';
import { sharedFiles } from 'platform/shareSheet/memory';
import { webViewFileDownloadManager } from './webViewFileDownloadManager';

const download = () => webViewFileDownloadManager('https://site/bill?id=1', undefined, jest.fn());

test('shares a saved file, ignores an error status, and shows an alert if the download fails', async () => {
  const save = jest.spyOn(downloads, 'save');
  await download();
  save.mockResolvedValueOnce({ status: 400, file: 'file:///refusal' });
  await download();
  expect(shownAlerts).toEqual([]);
  save.mockRejectedValueOnce(new Error('No network'));
  await download();

  expect(sharedFiles).toEqual(['file:///downloads/bill.pdf']);
  expect(shownAlerts).toMatchObject([{ title: 'Error', message: 'Unable to download file' }]);
});

test('opens one share sheet if the customer presses again while the file is loading', async () => {
  sharedFiles.length = 0;
  await Promise.all([download(), download()]);
  expect(sharedFiles).toHaveLength(1);
  await download();
  expect(sharedFiles).toHaveLength(2);
});

test('deletes a file that arrives after the customer has signed out', async () => {
  sharedFiles.length = 0;
  const downloading = download();
  endSignIn();
  await downloading;

  expect(savedDownloads).toEqual([]);
  expect(sharedFiles).toEqual([]);
});
