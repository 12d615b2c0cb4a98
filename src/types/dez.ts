/** What the service tells about the creator's DEZ page. */
export interface DezSelf {
  latestPostJob: {
    status: '' | 'JobStatusRunning' | 'JobStatusDone' | 'JobStatusTimeout'
    type: '' | 'JobTypeInit' | 'JobTypeDaily'
    /** Percent. */
    progress: number
  }
  /** Typed into the Shop sheet, or found among the links of the page. */
  source: '' | 'UserSourceDez' | 'UserSourceLink'
  /** Followers have trouble with the page. */
  timeoutForUpdate: boolean
}
