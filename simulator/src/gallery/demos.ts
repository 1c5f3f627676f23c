import type { GalleryEntry } from './entry';

/** A component, and the demo that shows it. */
export interface Shown {
  /** The demo's folder. */
  kit: string;
  /** The component's exact name. */
  name: string;
  load(): Promise<GalleryEntry>;
}

const demos = import.meta.glob<{ default: GalleryEntry }>('./*/*.demo.tsx');
/**
 * The source text of each demo contains its names, so the list can show them all without running the demos.
 */
const texts = import.meta.glob<string>('./*/*.demo.tsx', { query: '?raw', import: 'default', eager: true });

const namesIn = (text = '') => /export default \{\s*name:\s*'([^']+)'/.exec(text)?.[1]?.split(', ') ?? [];

export const shown: Shown[] = Object.entries(demos)
  .flatMap(([path, load]) => {
    const kit = path.split('/')[1]!;
    return namesIn(texts[path]).map(name => ({ kit, name, load: async () => (await load()).default }));
  })
  .sort((a, b) => a.kit.localeCompare(b.kit) || a.name.localeCompare(b.name));

/** The demos of a component, in one kit or in all. Several names may differ only in upper and lower case. */
export async function findDemos(name: string, kit: string | null): Promise<GalleryEntry[]> {
  const found = shown.filter(
    one => one.name.toLowerCase() === name.toLowerCase() && (!kit || one.kit === kit),
  );
  return [...new Set(await Promise.all(found.map(one => one.load())))];
}
