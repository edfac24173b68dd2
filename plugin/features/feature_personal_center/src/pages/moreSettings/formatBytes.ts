const units = ['B', 'KB', 'MB', 'GB', 'TB', 'PB', 'EB'];

/** A size as people read it: "1.5 KB". */
export function formatBytes(bytes: number): string {
  if (bytes === 0) return '0 B';
  const step = Math.floor(Math.log(bytes) / Math.log(1024));
  return `${Math.round((bytes / 1024 ** step) * 100) / 100} ${units[step]}`;
}
