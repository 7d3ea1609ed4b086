export const ServiceOutageBanner = () => null
