import { useEffect, useRef } from 'react'
import { cssClass } from './cssClass'
import type { SliderProps } from './Slider.types'

/** The browser's own, which moves without React: only what follows it is drawn anew. */
export function Slider({
  accessibilityLabel,
  value,
  onValueChange,
  onSlidingComplete,
  height,
  colors: { filled, rest, knob },
}: SliderProps) {
  const slider = useRef<HTMLInputElement>(null)
  useEffect(() => {
    if (!slider.current) return
    slider.current.value = `${value}`
    fill(slider.current)
  }, [value])
  useEffect(() => {
    const input = slider.current
    // React's `onChange` comes with each move, and it has none for the last one.
    const end = () => onSlidingComplete(Number(input?.value))
    input?.addEventListener('change', end)
    return () => input?.removeEventListener('change', end)
  }, [onSlidingComplete])

  const track = `height: 4px; border-radius: 2px;
    background: linear-gradient(to right, ${filled} var(--filled), ${rest} 0);`
  // iPhones give it a shadow by themselves.
  const thumb = `appearance: none; box-sizing: border-box; width: 20px; height: 20px; border: none;
    border-radius: 10px; background: ${knob}; box-shadow: 0 0 4px rgba(0, 0, 0, 0.5);`
  const look = `appearance: none; width: 100%; height: ${height}px; margin: 0; background: none;
    &:not(:focus-visible) { outline: none }
    &::-webkit-slider-runnable-track { ${track} }
    &::-webkit-slider-thumb { margin-top: -8px; ${thumb} }
    &::-moz-range-track { ${track} }
    &::-moz-range-thumb { ${thumb} }`

  return (
    <input
      ref={slider}
      type="range"
      aria-label={accessibilityLabel}
      defaultValue={value}
      onChange={({ target }) => {
        fill(target)
        onValueChange(Number(target.value))
      }}
      className={cssClass(look)}
    />
  )
}

/** Colours the track up to the knob. */
const fill = (slider: HTMLInputElement) => slider.style.setProperty('--filled', `${slider.value}%`)
