const SYSTEM = 'system-ui, -apple-system, "Segoe UI", Roboto, Arial, sans-serif'

/** The application's letters in what a browser draws for us; each weight is a family of its own. */
export const face = {
  plain: {fontFamily: `Nunito-Regular, ${SYSTEM}`, fontWeight: 400},
  bold: {fontFamily: `Nunito-Bold, ${SYSTEM}`, fontWeight: 700, fontSynthesis: 'none'},
} as const
