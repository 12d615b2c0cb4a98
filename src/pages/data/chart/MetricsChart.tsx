'use dom'

import { type EChartsType, init, use } from 'echarts/core'
// Each by its own file: the package's lists of all charts and components would bring every one of them.
import 'echarts/lib/chart/line'
import 'echarts/lib/component/grid'
import 'echarts/lib/component/tooltip'
import { CanvasRenderer } from 'echarts/renderers'
import type { DOMProps } from 'expo/dom'
import { useEffect, useRef } from 'react'
import { chartOption } from './chartOption'

use(CanvasRenderer)

type MetricsChartProps = Parameters<typeof chartOption>[0] & {
  width: number
  height: number
  /** Of the web view that draws it on phones. */
  dom?: DOMProps
}

export default function MetricsChart({ width, height, daily, figure, unit }: MetricsChartProps) {
  const box = useRef<HTMLDivElement>(null)
  const chart = useRef<EChartsType>(null)

  useEffect(() => {
    chart.current = init(box.current, null, { width, height })
    return () => chart.current?.dispose()
  }, [width, height])

  useEffect(() => {
    chart.current?.dispatchAction({ type: 'hideTip' })
    chart.current?.dispatchAction({ type: 'updateAxisPointer', currTrigger: 'leave' })
    chart.current?.setOption(chartOption({ daily, figure, unit }), true)
  }, [daily, figure, unit])

  return <div ref={box} role="img" aria-label={`The ${figure} of each day`} style={{ width, height }} />
}
