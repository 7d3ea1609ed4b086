export type ServiceOutageBannerProps = {
  title?: string
  message?: string
  /** Names of theme colours. */
  textColor?: string
  backgroundColor?: string
}

export const ServiceOutageBanner = (_props: ServiceOutageBannerProps) => null
