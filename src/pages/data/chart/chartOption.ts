import type { EChartsCoreOption } from 'echarts/core'
import type { MetricsAnswer, MetricsFigures } from '@/types/metrics'
import { dollars, getproductOrClickFormat, number_format } from '@/utils/money'

const LINE_COLORS: Record<string, string> = {
  Total: '#1160F9',
  Instagram: '#C76DE9',
  TikTok: '#00F2EA',
  Youtube: '#FF0000',
  Pinterest: '#F6BE41',
  Others: '#27AE60',
}

const GREY = '#EEEEEE'
const AXIS_TEXT = '#666666'
const TYPEFACE = "'SF Pro Text', Inter, sans-serif"

/** Room for the texts of the value axis: up to which highest value, how many units. */
const INSETS = {
  counts: [
    [3, 80],
    [99, 70],
    [999, 80],
    [9999, 95],
    [99_999, 105],
    [Number.POSITIVE_INFINITY, 115],
  ],
  money: [
    [3, 70],
    [99, 55],
    [999, 70],
    [9999, 85],
    [99_999, 100],
    [999_999, 115],
    [9_999_999, 130],
    [99_999_999, 145],
    [Number.POSITIVE_INFINITY, 160],
  ],
} satisfies Record<string, [highest: number, units: number][]>

/** What the touched day tells of a line. */
interface Point {
  name: string
  marker: string
  seriesName: string
  value: number
}

interface Chart {
  daily: MetricsAnswer['daily']
  figure: keyof MetricsFigures
  /** Pixels of a design unit. */
  unit: number
}

/** A line for each platform, day by day. */
export function chartOption({ daily, figure, unit }: Chart): EChartsCoreOption {
  const platforms = Object.keys(daily).filter(name => name in LINE_COLORS)
  const days = (Object.values(daily)[0]?.daily ?? []).map(({ date }) => dayName(date))
  const valuesOf = (name: string) => (daily[name]?.daily ?? []).map(day => day[figure])
  const highest = Math.max(0, ...platforms.flatMap(valuesOf))

  const isMoney = figure === 'commissions'
  const [, inset = 80] = INSETS[isMoney ? 'money' : 'counts'].find(([limit]) => highest <= limit) ?? []
  const text = { fontSize: 22 * unit, fontFamily: TYPEFACE, color: AXIS_TEXT }
  // the first line of each axis is left out
  const splitLine = { show: true, lineStyle: { color: ['#00000000', ...days.map(() => GREY)] } }

  return {
    color: platforms.map(name => LINE_COLORS[name] ?? GREY),
    grid: { top: 20 * unit, bottom: 20 * unit, height: 456 * unit, left: inset * unit, right: 40 * unit },
    tooltip: {
      trigger: 'axis',
      padding: 0,
      borderWidth: 1,
      borderColor: '#000',
      borderRadius: 0,
      confine: true,
      axisPointer: { lineStyle: { color: '#000000' } },
      formatter: (points: Point[]) =>
        tooltip(points, value => (isMoney ? `$${dollars(value)}` : number_format(value, 1))),
    },
    xAxis: {
      type: 'category',
      boundaryGap: false,
      axisTick: { show: false },
      axisLine: { show: false },
      splitLine: { ...splitLine, lineStyle: { ...splitLine.lineStyle, type: 'dashed' } },
      axisLabel: { ...text, showMaxLabel: true, formatter: (day: string) => day.split(',')[0] },
      data: days,
    },
    yAxis: {
      type: 'value',
      splitNumber: 5,
      minInterval: isMoney ? 0 : 1,
      axisTick: { show: false },
      axisLine: { show: false },
      splitLine,
      axisLabel: {
        ...text,
        formatter: (value: number) => (isMoney ? `$${dollars(value)}` : String(getproductOrClickFormat(value))),
      },
    },
    series: platforms.map(name => line(name, valuesOf(name))),
  }
}

function line(name: string, data: number[]) {
  const color = LINE_COLORS[name]
  const colorStops = [
    { offset: 0, color: `${color}4D` },
    { offset: 1, color: 'rgba(0, 0, 255, 0)' },
  ]
  return {
    name,
    type: 'line',
    // A single day makes no line.
    symbolSize: data.length === 1 ? 8 : 0,
    lineStyle: { width: 2, color },
    areaStyle: { color: { type: 'linear', x: 0, y: 0, x2: 0, y2: 1, colorStops } },
    emphasis: { scale: false, itemStyle: { color, borderColor: `${color}4D`, borderWidth: 3 } },
    data,
  }
}

/** "Jan 5, 2024". The statistics name a day by its first second in Greenwich. */
const dayName = (date: number) =>
  new Date(date * 1000).toLocaleDateString('en-US', {
    timeZone: 'UTC',
    month: 'short',
    day: 'numeric',
    year: 'numeric',
  })

const TEXT = `font: 300 12px ${TYPEFACE};`

const tooltip = (points: Point[], textOf: (value: number) => string) =>
  [
    `<div style="background: #000; color: #fff; padding: 5px 7.5px; ${TEXT}">${points[0]?.name ?? ''}</div>`,
    ...points.map(
      ({ marker, seriesName, value }) =>
        `<div style="color: #000; padding: 5px 15px 5px 7.5px; ${TEXT}">${marker}${seriesName} ${textOf(value)}</div>`,
    ),
  ].join('')
