import { Children, isValidElement, type ReactNode } from 'react';

/** The children there are, of which each must be one of these components. */
export function childrenOfType(children: ReactNode, owner: string, types: Record<string, unknown>) {
  const present = Children.toArray(children);
  const isAllowed = (child: ReactNode) =>
    isValidElement(child) && Object.values(types).includes(child.type);
  if (!present.every(isAllowed)) {
    throw new Error(`${owner} only accepts ${Object.keys(types).join(', ')} children.`);
  }
  return present;
}
