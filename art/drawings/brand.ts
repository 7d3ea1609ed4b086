/*
 * Composes the logos and the slogan from lettering, marks and a monster, once, when the module
 * loads. Lettering gives back its width along with its piece, and that width lets boxes and words
 * be fitted to each other.
 */
import {at, box, circle, join, path, picture} from '../language/canvas'
import {lettering} from '../language/lettering'
import {initial, wordmark} from '../language/marks'
import {monster} from '../language/monster'
import {hues, paper} from '../language/palette'
import {coin} from '../language/things'

const headline = ['TEACHING KIDS', 'REAL LIFE', 'MONEY', 'MANAGEMENT', 'SKILLS']

/** Tells what Zunto is for, before anything else is read. */
const slogan = () => {
  const scale = 1.26
  const step = 47
  const rows = headline.map((text, row) => {
    // The letter O of this one word is a coin.
    const instead = text === 'MONEY' ? {O: coin(9.4)} : undefined
    const {piece, width} = lettering(text, {instead})
    // False for the other rows. The width comes unscaled, hence the factor; 24 more leaves 12 on
    // either side, so the box starts at 0 and the text at 12.
    const mark =
      text === 'REAL LIFE' &&
      box(12 + (width * scale) / 2, 19 + row * step, width * scale + 24, 44, 10, {
        fill: hues.yellow.base,
        width: 0,
      })
    // The mark goes first, or it would cover its letters.
    return join(mark, at(12, 5.5 + row * step, piece, {scale}))
  })
  const friend = monster({hue: 'blue', crown: 'horns', mood: 'delighted', arms: 'up'})
  return picture(335, 236, ...rows, at(284, 92, friend, {scale: 0.84}))
}

/**
 * Half its scaled width is taken from 32 below, which centres the word on its pill.
 */
const beta = lettering('BETA', {fill: paper})
const youth = lettering('TAVO')

export const brand = {
  ZuntoLogoVertical: picture(
    200,
    150,
    at(100, 48, initial(), {scale: 1.9}),
    at(100, 122, wordmark(), {scale: 1.45}),
  ),
  ZuntoLogoHorizontal: picture(
    200,
    50,
    at(27, 25, initial(), {scale: 1.02}),
    at(128, 25, wordmark(), {scale: 1.18}),
  ),
  RealLifeMoneyManagement: slogan(),
  betaLogo: picture(
    64,
    26,
    box(32, 13, 64, 26, 13, {fill: hues.pink.base, width: 0}),
    at(32 - (beta.width * 0.55) / 2, 7.5, beta.piece, {scale: 0.55}),
  ),
  TavoOfferLogoIcon: picture(
    150,
    50,
    circle(26, 25, 22, {fill: hues.purple.base, width: 3}),
    path('M15 19H37M26 19V36', {stroke: paper, width: 6}),
    at(60, 16.5, youth.piece, {scale: 0.92}),
  ),
}
