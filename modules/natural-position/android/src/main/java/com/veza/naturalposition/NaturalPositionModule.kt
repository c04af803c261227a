package com.veza.naturalposition

import android.content.Context
import android.hardware.display.DisplayManager
import android.view.Display
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

/** Sensors count from a device's natural position, which on some tablets is landscape. src/platform/heldOrientation.ts asks. */
class NaturalPositionModule : Module() {
  override fun definition() = ModuleDefinition {
    Name("NaturalPosition")

    Function("isLandscape") { isLandscape() }
  }

  private fun isLandscape(): Boolean {
    val displays = appContext.reactContext?.getSystemService(Context.DISPLAY_SERVICE) as? DisplayManager
    // Other measures of the screen turn with it.
    val panel = displays?.getDisplay(Display.DEFAULT_DISPLAY)?.mode ?: return false
    return panel.physicalWidth > panel.physicalHeight
  }
}
