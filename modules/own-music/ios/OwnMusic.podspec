Pod::Spec.new do |s|
  s.name = 'OwnMusic'
  s.version = '1.0.0'
  s.summary = 'Tells whether her own music plays'
  s.license = 'UNLICENSED'
  s.author = 'Veza'
  s.homepage = 'https://veza.example'
  s.platforms = { :ios => '16.4' }
  s.swift_version = '5.9'
  s.source = { git: '' }
  s.static_framework = true
  s.dependency 'ExpoModulesCore'
  s.pod_target_xcconfig = { 'DEFINES_MODULE' => 'YES' }
  s.source_files = '**/*.swift'
end
