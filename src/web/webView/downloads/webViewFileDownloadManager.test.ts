import { shownAlerts } from 'platform/alert/memory';
import * as downloads from 'platform/downloads/memory';
import { sharedFiles } from 'platform/shareSheet/memory';
import { webViewFileDownloadManager } from './webViewFileDownloadManager';

const download = () => webViewFileDownloadManager('https://site/bill?id=1', undefined, jest.fn());

test('shares a saved file, ignores an error status, and shows an alert if the download fails', async () => {
  const save = jest.spyOn(downloads, 'saveDownload');
  await download();
  save.mockResolvedValueOnce({ status: 400, file: 'file:///refusal' });
  await download();
  expect(shownAlerts).toEqual([]);
  save.mockRejectedValueOnce(new Error('No network'));
  await download();

  expect(sharedFiles).toEqual(['file:///documents/bill.pdf']);
  expect(shownAlerts).toMatchObject([{ title: 'Error', message: 'Unable to download file' }]);
});
