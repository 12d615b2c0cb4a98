/** A picture that the server draws for a page, a post, a product or a collection. Sizes are design units. */
export interface ShareCard {
  width: number
  height: number
  subWidth: number
  subHeight: number
  url: string
}
