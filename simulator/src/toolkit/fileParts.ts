// On a phone a file goes into a form as `{ uri, name, type }`. The browser wants its contents, which are
// fetched when the form is sent.

interface FilePart {
  uri: string;
  name?: string;
  type?: string;
}

const isFilePart = (value: unknown): value is FilePart =>
  typeof value === 'object' && value !== null && !(value instanceof Blob) && 'uri' in value;

const BrowserForm = window.FormData;

class PhoneForm extends BrowserForm {
  readonly fileParts = new Map<string, FilePart>();

  override append(name: string, value: unknown, fileName?: string) {
    if (isFilePart(value)) {
      const mark = `file-part:${this.fileParts.size}`;
      this.fileParts.set(mark, value);
      super.append(name, mark);
    } else if (value instanceof Blob) super.append(name, value, fileName ?? (value as File).name);
    else super.append(name, String(value));
  }

  /** The same form with each file's contents in its place. */
  async withFiles(): Promise<FormData> {
    const form = new BrowserForm();
    for (const [name, value] of this.entries()) {
      const part = typeof value === 'string' ? this.fileParts.get(value) : undefined;
      if (!part) {
        if (typeof value === 'string') form.append(name, value);
        else form.append(name, value, value.name);
        continue;
      }
      const contents = await readFile(part.uri);
      form.append(name, new Blob([contents], { type: part.type ?? contents.type }), part.name ?? 'file');
    }
    return form;
  }
}

const browserFetch = window.fetch.bind(window);

/** The page's server stores the phone's files. As on a phone, a path alone isn't a valid address. */
async function readFile(uri: string): Promise<Blob> {
  if (!URL.canParse(uri)) throw new Error(`Could not retrieve file for uri ${uri}`);
  return (await browserFetch(uri.replace(/^file:\/\//, ''))).blob();
}
const { send, setRequestHeader } = XMLHttpRequest.prototype;

const needsFiles = (body: unknown): body is PhoneForm => body instanceof PhoneForm && body.fileParts.size > 0;

XMLHttpRequest.prototype.send = function (body) {
  if (!needsFiles(body)) return send.call(this, body);
  body.withFiles().then(
    form => {
      // The request may have been aborted in the meantime.
      if (this.readyState === XMLHttpRequest.OPENED) send.call(this, form);
    },
    () => this.dispatchEvent(new ProgressEvent('error')),
  );
};

/** The browser adds the boundary to a form's content type itself, unless the type has been set. */
XMLHttpRequest.prototype.setRequestHeader = function (name, value) {
  if (!/^multipart\/form-data\s*$/i.test(value)) setRequestHeader.call(this, name, value);
};

window.fetch = async (input, init) =>
  browserFetch(input, needsFiles(init?.body) ? { ...init, body: await init.body.withFiles() } : init);

window.FormData = PhoneForm as typeof FormData;
