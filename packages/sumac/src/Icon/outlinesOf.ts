import type { IconDefinition } from '@ant-design/icons-svg/es/types';

/** The outlines of one icon. Each icon has an import of its own, so that only used ones are bundled. */
export function outlinesOf({ icon }: IconDefinition): string[] {
  const root = typeof icon === 'function' ? icon('', '') : icon;
  return (root.children ?? []).map(path => path.attrs.d!);
}
