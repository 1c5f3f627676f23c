import type { GalleryEntry } from './entry';

export interface DemoFile {
  /** The folder it stands in. */
  kit: string;
  /** The file's own name, which is that of the component it shows. */
  name: string;
  load(): Promise<GalleryEntry>;
}

const files = import.meta.glob<{ default: GalleryEntry }>('./*/**/*.demo.tsx');

/** Every demo, found by its file and loaded only when it is looked at. */
export const demoFiles: DemoFile[] = Object.entries(files)
  .map(([path, load]) => {
    const [, kit = '', ...rest] = path.split('/');
    return { kit, name: rest.at(-1)!.replace('.demo.tsx', ''), load: async () => (await load()).default };
  })
  .sort((a, b) => a.kit.localeCompare(b.kit) || a.name.localeCompare(b.name));

const same = (one: string, other: string) => one.toLowerCase() === other.toLowerCase();

/** The demos of a component: by file name, or by what their entries say they show. */
export async function findDemos(name: string, kit: string | null): Promise<GalleryEntry[]> {
  const ofKit = demoFiles.filter(file => !kit || file.kit === kit);
  const named = ofKit.filter(file => same(file.name, name));
  if (named.length > 0) return Promise.all(named.map(file => file.load()));
  const all = await Promise.all(ofKit.map(file => file.load()));
  return all.filter(entry => entry.name.toLowerCase().includes(name.toLowerCase()));
}
