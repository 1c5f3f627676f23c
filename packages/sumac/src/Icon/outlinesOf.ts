import type { IconDefinition } from '@ant-design/icons-svg/es/types';

/** The outlines of an icon of the package. Taken one module each, so that only what is named is bundled. */
export function outlinesOf({ icon }: IconDefinition): string[] {
  const root = typeof icon === 'function' ? icon('', '') : icon;
  return (root.children ?? []).map(path => path.attrs.d!);
}
