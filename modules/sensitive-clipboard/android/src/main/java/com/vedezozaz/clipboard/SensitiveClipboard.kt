package com.vedezozaz.clipboard

import android.content.ClipData
import android.content.ClipDescription
import android.content.ClipboardManager
import android.os.PersistableBundle
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

/** Copies secrets. Android then hides them in the preview that it shows after each copy. */
class SensitiveClipboard : Module() {
  override fun definition() = ModuleDefinition {
    Name("SensitiveClipboard")

    AsyncFunction("copy") { secret: String ->
      val clip = ClipData.newPlainText(null, secret)
      clip.description.extras = PersistableBundle().apply {
        putBoolean(ClipDescription.EXTRA_IS_SENSITIVE, true)
      }
      requireNotNull(appContext.reactContext)
        .getSystemService(ClipboardManager::class.java)
        .setPrimaryClip(clip)
    }
  }
}
