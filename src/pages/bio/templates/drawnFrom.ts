import { memo, type ReactNode } from 'react'
import type { BlockProps } from './blockProps'

/**
 * Draws a part of a page anew only when something has changed that it is drawn from: another of its properties than the
 * tree, or what `sources` finds in that.
 */
export const drawnFrom = <Props extends BlockProps>(
  Part: (props: Props) => ReactNode,
  sources: (style: BlockProps['moduleName'], tree: BlockProps['element'], props: Omit<Props, 'element'>) => unknown[],
) =>
  memo(Part, ({ element: before, ...old }, { element: now, ...props }) => {
    const names = Object.keys({ ...old, ...props }) as (keyof typeof props)[]
    const oldSources = sources(old.moduleName, before, old)
    return (
      names.every(name => old[name] === props[name]) &&
      sources(props.moduleName, now, props).every((source, place) => source === oldSources[place])
    )
  }) as unknown as (props: Props) => ReactNode
