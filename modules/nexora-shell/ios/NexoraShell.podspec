Pod::Spec.new do |s|
  s.name             = 'NexoraShell'
  s.version          = '1.0.0'
  s.summary          = 'Notes native crashes of the app'
  s.author           = 'Nexora'
  s.homepage         = 'https://nexora.example'
  s.license          = 'UNLICENSED'
  s.platforms        = {:ios => '16.4'}
  s.source           = {git: ''}
  s.static_framework = true
  s.dependency 'ExpoModulesCore'
  s.source_files     = '**/*.swift'
end
