import { setting } from '@/core/setting'

const DOCUMENTS = {
  /** Agreed to at sign-up. */
  terms: 'kelpa-terms-of-use-1.5',
  privacy: 'kelpa-private-policy-1.0',
  /** Shown in My Account. */
  accountTerms: 'kelpa-terms-of-use-1.0',
}

/** The address at which a legal document can be read. The viewer wants the document's own address unencoded. */
export function documentUrl(name: keyof typeof DOCUMENTS) {
  const file = `${setting('MEDIA_HOST')}/paas/s3/object/kelpa-downloads/services/${DOCUMENTS[name]}.pdf`
  return `${setting('OAUTH_WEB_BASE_URL')}/static/pdf/web/viewer.html?file=${file}`
}
