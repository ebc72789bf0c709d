export type Download = { url: string; name: string; headers?: Record<string, string> };

/** Saves the answer in the app's documents folder, whatever its status. Fails without one. */
export type SaveDownload = (download: Download) => Promise<{ status: number; file: string }>;
