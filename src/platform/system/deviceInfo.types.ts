/** What the system tells about the device; a text is empty where it doesn't know or won't tell. */
export interface DeviceInfo {
  os_type: string
  os_version: string
  app_version: string
  phone_brand: string
  phone_model: string
  carrier: string
  /** Advertising ids of Android and iOS, empty when the creator has limited tracking. */
  adid: string
  idfa: string
}
