/** How records of several kinds in one list say what they are. */
export const typeUrl = (name: string) => `type.googleapis.com/${name}`
