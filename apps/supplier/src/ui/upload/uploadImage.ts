import { apiRequest, type FileAnswer, fileRequest } from '../../core/server/clients';

export interface UploadBody {
  /** `fid` is the stored file's id, `furl` its address. */
  data?: { fid?: string; furl?: string };
  [field: string]: unknown;
}

/** The text after the last point, if there is one. */
export function extensionOf(path: string): string | undefined {
  const name = path.slice(path.lastIndexOf('/') + 1);
  const point = name.lastIndexOf('.');
  return point >= 0 ? name.slice(point + 1) : undefined;
}

/** Whether a picture's type is among the accepted ones. An empty list accepts all. */
export const isAccepted = (path: string, accepted: readonly string[]): boolean =>
  accepted.length === 0 || accepted.some(type => type.toLowerCase() === extensionOf(path)?.toLowerCase());

/** Uploads a local picture. Returns the whole answer: the caller must check it. */
export async function uploadImage(path: string): Promise<FileAnswer<UploadBody>> {
  const { ossAuth } = await apiRequest<{ ossAuth: string }>({ url: '/public/getOssToken', method: 'POST' });
  const name = path.slice(path.lastIndexOf('/') + 1);
  const form = new FormData();
  // React Native reads the file behind `uri` when it sends the form.
  form.append('file', { uri: path, name, type: `image/${extensionOf(path) ?? 'jpg'}` } as unknown as Blob);
  form.append('object', name);
  return fileRequest<UploadBody>({
    url: '/api/oss/uploadFile',
    method: 'POST',
    headers: { 'Oss-Auth': ossAuth, 'App-Code': 'ops_center' },
    data: form,
  });
}
