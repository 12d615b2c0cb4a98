/** One step pop-up, as a screen asks for it. */
export interface GuidePopParams {
  guidePopId: string
  guidePopTitleText: string
  guidePopBodyText: string
  guidePopButtonText: string
  /** Shown as "1/4" unless the total is missing. */
  currentStep?: number
  stepTotal?: number
}

/** Which help bubbles are done, by their keys; the server keeps it as JSON text. */
export type BubbleMarks = Record<string, { status?: string } | undefined>
