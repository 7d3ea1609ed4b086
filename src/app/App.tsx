import {Provider} from 'react-redux'
import {AndroidSafeAreaView} from './AndroidSafeAreaView'
import {LanguageProvider} from '@/core/texts/LanguageProvider'
import {useI18nClient} from '@/core/texts/useI18nClient'
import {AppNavigator} from './AppNavigator'
import {DeepLinkProvider} from '@/routing/links/DeepLinkProvider'
import {NetworkInfoOverlay} from '@/overlays/banners/NetworkInfoOverlay'
import {ServiceOutageBanner} from '@/overlays/banners/ServiceOutageBanner'
import {BottomSheetProvider} from '@/overlays/bottom-sheet/BottomSheetProvider'
import {CaptureHost} from '@/overlays/capture/CaptureHost'
import {EmojiBubbleProvider} from '@/overlays/emoji-bubble/EmojiBubbleProvider'
import {ZLoaderProvider} from '@/overlays/loader/ZLoaderProvider'
import {MessageBubbleProvider} from '@/overlays/message-bubble/MessageBubbleProvider'
import {ModalProvider} from '@/overlays/modal-slot/ModalProvider'
import {PrivacyOverlay} from '@/overlays/privacy/PrivacyOverlay'
import {ToastHost} from '@/overlays/toast/ToastHost'
import {ToastProvider} from '@/overlays/toast/ToastProvider'
import {phone} from '@/design-system/theme/phone'
import {CropHost} from '@/platform/files/CropHost'
import {SafeAreaProvider} from '@/platform/safeArea'
import {StatusBar} from '@/platform/statusBar'
import {DeviceDataProvider} from './DeviceDataProvider'
import {FeedbackReporter} from './feedback/FeedbackReporter'
import {NotificationCountProvider} from './NotificationCountProvider'
import {store} from '@/store/store'

/** The order matters: what stands further in may use what stands around it. */
export const App = () => (
  <DeepLinkProvider>
    <LanguageProvider i18n={useI18nClient()}>
      <Provider store={store}>
        <FeedbackReporter>
          <SafeAreaProvider initialMetrics={phone.room}>
            <DeviceDataProvider>
              <ModalProvider>
                <ZLoaderProvider>
                  <BottomSheetProvider>
                    <MessageBubbleProvider>
                      <EmojiBubbleProvider>
                        <PrivacyOverlay>
                          <StatusBar />
                          <AndroidSafeAreaView>
                            <ToastProvider>
                              <ToastHost>
                                <NotificationCountProvider>
                                  <ServiceOutageBanner />
                                  <NetworkInfoOverlay />
                                  <AppNavigator />
                                </NotificationCountProvider>
                              </ToastHost>
                            </ToastProvider>
                          </AndroidSafeAreaView>
                          <CaptureHost />
                          <CropHost />
                        </PrivacyOverlay>
                      </EmojiBubbleProvider>
                    </MessageBubbleProvider>
                  </BottomSheetProvider>
                </ZLoaderProvider>
              </ModalProvider>
            </DeviceDataProvider>
          </SafeAreaProvider>
        </FeedbackReporter>
      </Provider>
    </LanguageProvider>
  </DeepLinkProvider>
)
