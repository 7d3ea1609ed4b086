import '@/core/AppEntry'
