const OFFICE = 'application/vnd.openxmlformats-officedocument';

const MIME_TYPES: Record<string, string> = {
  pdf: 'application/pdf',
  doc: 'application/msword',
  docx: `${OFFICE}.wordprocessingml.document`,
  xls: 'application/vnd.ms-excel',
  xlsx: `${OFFICE}.spreadsheetml.sheet`,
  ppt: 'application/vnd.ms-powerpoint',
  pptx: `${OFFICE}.presentationml.presentation`,
  jpg: 'image/jpeg',
  jpeg: 'image/jpeg',
  png: 'image/png',
  txt: 'text/plain',
};

/** The type by which the system finds apps that open the file; for an unknown one it offers all. */
export const getMimeType = (path: string): string =>
  MIME_TYPES[path.split('.').at(-1)?.toLowerCase() ?? ''] ?? '*/*';
