export type Download = { url: string; name: string; headers?: Record<string, string> };

/**
 * Saves the response in the app's documents folder, whatever its status. Rejects if there is no
 * response.
 */
export type SaveDownload = (download: Download) => Promise<{ status: number; file: string }>;
