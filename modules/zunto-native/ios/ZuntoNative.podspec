require 'json'

properties = JSON.parse(File.read("#{Pod::Config.instance.installation_root}/Podfile.properties.json")) rescue {}

Pod::Spec.new do |s|
  s.name = 'ZuntoNative'
  s.version = '1.0.0'
  s.summary = 'Tells whether the enrolled biometrics have changed, and puts cards into Apple Wallet'
  s.license = 'UNLICENSED'
  s.author = 'Zunto'
  s.homepage = 'https://zunto.example'
  s.source = { git: '' }
  s.platforms = { :ios => '16.4' }
  s.swift_version = '5.9'
  s.static_framework = true
  s.dependency 'ExpoModulesCore'
  s.dependency 'FirebaseMessaging' if properties['zunto.pushToken'] == 'true'
  s.frameworks = 'LocalAuthentication', 'PassKit'
  s.source_files = '**/*.swift'
  s.pod_target_xcconfig = { 'DEFINES_MODULE' => 'YES' }
end
