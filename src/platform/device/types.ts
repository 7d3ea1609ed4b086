export interface Device {
  /** Stays the same for one installation on one device. */
  getId(): Promise<string>
  /** Model identifier, such as "iPhone15,2". */
  model: string
  osVersion: string
  /** The name that its owner gave it, where the system tells. */
  name: string
  manufacturer: string
}
