import type { ValuePropSlide } from '../config/ValuePropCarouselConfig'

export const CAROUSEL_DEFAULT_BG_COLOR = '#1C67D8'

export const colorOf = (slide?: Pick<ValuePropSlide, 'bgColor'>) =>
  slide?.bgColor && /^#[0-9a-f]{6}$/i.test(slide.bgColor) ? slide.bgColor : CAROUSEL_DEFAULT_BG_COLOR

/** Which colour lies behind which place of the carousel; past either end comes the slide at the other one. */
export function buildColorInterpolationRanges(slides: Pick<ValuePropSlide, 'bgColor'>[]) {
  const colors = slides.map(colorOf)
  if (slides.length < 2) {
    const only = colorOf(slides[0])
    return { inputRange: [0, 1], outputColors: [only, only] }
  }
  return {
    inputRange: [-1, ...colors.keys(), colors.length],
    outputColors: [colorOf(slides.at(-1)), ...colors, colorOf(slides[0])],
  }
}
