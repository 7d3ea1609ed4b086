Pod::Spec.new do |s|
  s.name = 'FeedbackReporter'
  s.version = '1.0.0'
  s.summary = "What the testers' reports need of the system"
  s.license = 'UNLICENSED'
  s.author = 'Zunto'
  s.homepage = 'https://zunto.example'
  s.source = { git: '' }
  s.platforms = { :ios => '16.4' }
  s.swift_version = '5.9'
  s.static_framework = true
  s.dependency 'ExpoModulesCore'
  s.frameworks = 'AVFoundation'
  s.source_files = '**/*.swift'
  s.pod_target_xcconfig = { 'DEFINES_MODULE' => 'YES' }
end
