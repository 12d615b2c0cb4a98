import { useMemo } from 'react'
import type { RetailerCollection, RetailerFloor, RetailerSlide } from '@/types/floors'
import { CampaignCarousel, CampaignRow } from './CampaignFloor'
import { RecommendedFloor } from './RecommendedFloor'
import { SlidesFloor } from './SlidesFloor'

type Resource = RetailerFloor['data']['resources'][number]

const isSlide = (resource: Resource): resource is RetailerSlide => resource['@type'].endsWith('.SubBanner')
const isCollection = (resource: Resource): resource is RetailerCollection => 'retailers' in resource

const COLLECTIONS: Record<string, typeof RecommendedFloor | undefined> = {
  AppRetailerTemplate1: RecommendedFloor,
  AppRetailerTemplate2: CampaignRow,
  AppRetailerTemplate3: CampaignCarousel,
}

/** Kinds that this version doesn't know are left out. */
export function Floor({ floor: { templateType, data } }: { floor: RetailerFloor }) {
  const slides = useMemo(() => data.resources.filter(isSlide), [data])
  if (templateType === 'AppRetailerBanner') return <SlidesFloor slides={slides} />

  const Collection = COLLECTIONS[templateType]
  const collection = data.resources.find(isCollection)
  return Collection && collection ? <Collection {...collection} /> : null
}
