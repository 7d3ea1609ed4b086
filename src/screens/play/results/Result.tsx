/*
 * Shows the score ring, then fades in the report card when the ring's animation ends. The same
 * moment starts the screen's confetti through a callback, and leaving the page stops it.
 */
import {useState} from 'react'
import {Animated, StyleSheet} from 'react-native'
import {ProgressCircle} from '@/components/progress/ProgressCircle'
import {Config} from '@/core/config/Config'
import {Card} from '@/design-system/components/Card'
import {Text} from '@/design-system/components/Text'
import {ZuntoButton} from '@/design-system/components/ZuntoButton'
import {useNativeDriver} from '@/platform/nativeDriver'
import {playService} from '@/store/play/service'
import {goToPlay} from '../goToPlay'
import {WizardScreen} from '../WizardScreen'
import type {ResultsPageProps} from './types'

/** The score; once its ring is full, the report card and the confetti follow. */
export const Result = ({
  trivia,
  correctlyAnsweredCount,
  isCompletingTrivia,
  onResultsRevealed,
  onExitResults,
  goToNextPage,
}: ResultsPageProps) => {
  const questionCount = trivia?.questions.length ?? 0
  // Chosen once on mount, so the praise stays the same through later renders, even if the counts
  // change.
  const [praise] = useState(() => playService.getReportCardTitle(correctlyAnsweredCount, questionCount))
  // Kept in state so that every render uses the same animated value; a new one would start hidden
  // again.
  const [opacity] = useState(() => new Animated.Value(0))
  // Feedback is asked for only when the trivia is being completed, and not in a lesson preview.
  const isAskedForFeedback = isCompletingTrivia && !Config.isLessonPreview

  const reveal = () => {
    Animated.timing(opacity, {toValue: 1, duration: 600, useNativeDriver}).start()
    onResultsRevealed()
  }
  // The confetti is stopped first, since the next page shares the screen that it falls on.
  const goOn = () => {
    onExitResults()
    if (isAskedForFeedback) goToNextPage()
    else goToPlay()
  }

  return (
    <WizardScreen
      background="zuntoYellow"
      footer={
        <ZuntoButton theme="secondary" label={isAskedForFeedback ? 'Next' : 'Back to Play'} onPress={goOn} />
      }
    >
      <ProgressCircle
        delay={200}
        correctlyAnsweredCount={correctlyAnsweredCount}
        questionCount={questionCount}
        onAnimationComplete={reveal}
      />
      <Animated.View style={[styles.report, {opacity}]}>
        <Card>
          <Text variant="body0-bold" textAlign="center" mb={10}>
            {praise}
          </Text>
          <Text variant="body0-book" textAlign="center">
            {trivia?.summary}
          </Text>
        </Card>
      </Animated.View>
    </WizardScreen>
  )
}

const styles = StyleSheet.create({report: {marginTop: 20}})
